export { RetiredModulePage as default } from '@/components/templates/RetiredModulePage/RetiredModulePage'
