export {
  deleteItemAsync as deleteSecret,
  getItemAsync as readSecret,
  setItemAsync as keepSecret,
} from 'expo-secure-store';
